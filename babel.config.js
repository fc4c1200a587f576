const { join } = require('node:path');

const DOCUMENT_FOLDERS = ['groups', 'selections'].map((name) => join(__dirname, 'api', name, '/'));

/**
 * Takes the indentation out of GraphQL documents and the selections put into them: it would only
 * make the script longer.
 */
const unindentDocuments = () => ({
  visitor: {
    TemplateElement({ node: { value } }, { filename }) {
      if (!DOCUMENT_FOLDERS.some((folder) => filename?.startsWith(folder))) return;
      value.raw = value.raw.replace(/\n +/g, '\n');
      value.cooked = value.cooked.replace(/\n +/g, '\n');
    },
  },
});

module.exports = {
  presets: ['babel-preset-expo'],
  plugins: [unindentDocuments],
  // Jest has no `import()` of its own.
  env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
};
