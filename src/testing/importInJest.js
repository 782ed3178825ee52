/** A Babel plugin that turns import() into require(), since Jest doesn't support it natively. */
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
