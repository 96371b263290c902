module.exports = () => {
  for (const sandbox of globalThis.sandboxes) sandbox.stop();
};
