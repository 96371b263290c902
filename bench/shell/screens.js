const { EmptyScreen } = require('./EmptyScreen');

module.exports = new Proxy({}, { get: () => EmptyScreen });
