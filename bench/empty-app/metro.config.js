const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { getTransformOptions } = require('../../metro.config').transformer;

// Built like the app, from the project's own packages.
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(__dirname, '../..')];
config.transformer.getTransformOptions = getTransformOptions;

module.exports = config;
