import type * as Phone from './systemAlert';

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string, css: string) {
  const created = document.createElement(tag);
  created.textContent = text;
  created.style.cssText = css;
  return created;
}

export const showSystemAlert: typeof Phone.showSystemAlert = (
  title,
  message = '',
  buttons = [{ text: 'OK' }],
) => {
  const dialog = element(
    'dialog',
    '',
    'width: 250px; border: 0; border-radius: 14px; font: 14px system-ui; text-align: center',
  );
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.append(element('strong', title, 'font-size: 16px'), element('p', message, 'white-space: pre-line'));

  for (const { text, onPress } of buttons) {
    const button = element(
      'button',
      text,
      'padding: 8px 14px; border: 0; background: none; color: #0a66d6; font: inherit',
    );
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    dialog.append(button);
  }
  dialog.onclose = () => dialog.remove();
  // Inside an open modal, or its focus trap would fight the dialog for the focus.
  ([...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document.body).append(dialog);
  dialog.showModal();
};
