require('tsx/cjs');

const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const { settingsFile } = require('./scripts/settingsFile');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, so the start runs only what the first screen needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The settings become a part of the bundle: what was kept of a build with others must not come back.
config.cacheVersion = createHash('sha256').update(readFileSync(settingsFile())).digest('hex');

module.exports = config;
