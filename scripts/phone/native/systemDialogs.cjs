/** Returns the function that opens a dialog of the system. Each button is [label, what its press calls]. */
module.exports = (dialogs) =>
  function showDialog(text, buttons) {
    const dialog = {
      text,
      buttons: buttons.map(([label]) => label),
      press(label) {
        dialogs.splice(dialogs.indexOf(dialog), 1);
        buttons.find(([name]) => name === label)[1]();
      },
    };
    dialogs.push(dialog);
  };
