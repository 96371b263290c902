/** The server of the preview writes its settings into the page, so one build works on any port. */
export const servedSettings: Partial<Record<string, string>> = JSON.parse(
  document.getElementById('settings')?.textContent ?? '{}',
);
