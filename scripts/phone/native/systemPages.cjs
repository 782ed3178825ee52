/** Pages of the system over the app: a scenario sees and closes them like a dialog. */
module.exports = function createSystemPages({ openPage, dialogs }) {
  /** Returns the native method that opens such a page, and resolves with `result` once it is closed. */
  return (name, result) => async () => {
    const page = openPage(name);
    await page.opened;
    await new Promise((resolve) => {
      dialogs.push({
        text: name,
        buttons: ['Cancel'],
        press() {
          dialogs.pop();
          resolve();
        },
      });
    });
    page.close();
    return result;
  };
};
