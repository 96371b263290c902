const { createHash } = require('node:crypto');
const { relative, sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Evaluated along with what they import, so that a screen that is evaluated ahead of its tap has its parts, too. The home
// draws none of them at first.
const WITH_IMPORTS =
  /^(src\/screens\/(?!home\/)|src\/components\/(bag|order|productFilters|vouchers)\/|node_modules\/@shopify\/flash-list\/dist\/(FlashList|recyclerview))/;

// Any other module is evaluated when it is first used, which keeps unopened screens out of the launch. Metro only asks
// whether a file is in the block list.
const blockList = new Proxy(
  {},
  { has: (_, file) => WITH_IMPORTS.test(relative(__dirname, file).replaceAll(sep, '/')) },
);
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList } },
});

// Settings are inlined into the bundle, so a cached module is only good for the settings it was built with.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings)).digest('hex');

module.exports = config;
