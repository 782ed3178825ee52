/** Jest's modules know no import() of their own. */
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(load({ MODULE: parentPath.node.arguments[0] }));
      },
    },
  };
};
