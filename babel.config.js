/** Takes the indentation out of GraphQL documents: it would be a tenth of the whole script. */
const unindentDocuments = () => ({
  visitor: {
    CallExpression({ node }) {
      if (node.callee.name !== 'graphql') return;
      for (const { value } of node.arguments[0]?.quasis ?? []) {
        value.raw = value.raw.replace(/\n +/g, '\n');
        value.cooked = value.cooked.replace(/\n +/g, '\n');
      }
    },
  },
});

module.exports = {
  presets: ['babel-preset-expo'],
  plugins: [unindentDocuments],
  // Jest has no `import()` of its own.
  env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
};
