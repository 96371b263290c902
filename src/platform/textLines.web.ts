import type * as Phone from './textLines';

function linesOf(node: Node) {
  const range = document.createRange();
  const lines: string[] = [];
  let bottom = Number.NEGATIVE_INFINITY;
  for (const [offset, character] of (node.textContent ?? '').split('').entries()) {
    range.setStart(node, offset);
    range.setEnd(node, offset + 1);
    const box = range.getClientRects()[0];
    if (box && box.top + box.height / 2 > bottom) {
      lines.push('');
      bottom = box.bottom;
    }
    lines.push((lines.pop() ?? '') + character);
  }
  return lines;
}

export const watchLines: typeof Phone.watchLines = (onLines) => ({
  onLayout: ({ nativeEvent }) => {
    const element = 'target' in nativeEvent ? nativeEvent.target : null;
    if (element instanceof HTMLElement && element.firstChild) onLines(linesOf(element.firstChild));
  },
});
