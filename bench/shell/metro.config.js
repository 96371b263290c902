const { writeFileSync } = require('node:fs');
const { join, relative, sep } = require('node:path');
const config = require('../../metro.config');

const ROUTES = join(config.projectRoot, 'src', 'navigation', 'routes');

// The shell is the app with one swap: whatever a route takes from a screen's file is the empty screen.
if (process.env.BENCH_BUILD === 'shell') {
  config.resolver.resolveRequest = (context, name, platform) =>
    name.startsWith('@/screens/') && context.originModulePath.startsWith(ROUTES)
      ? { type: 'sourceFile', filePath: join(__dirname, 'screens.js') }
      : context.resolveRequest(context, name, platform);
}

// A bundle knows its modules by number only, so their files are listed beside it.
const files = [];
const { createModuleIdFactory } = config.serializer;
config.serializer.createModuleIdFactory = () => {
  const idOf = createModuleIdFactory();
  return (file, context) => {
    const id = idOf(file, context);
    files[id] = relative(config.projectRoot, file).replaceAll(sep, '/');
    return id;
  };
};
process.on('exit', () => writeFileSync(process.env.BENCH_MODULE_LIST, JSON.stringify(files)));

module.exports = config;
