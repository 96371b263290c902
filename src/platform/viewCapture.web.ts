import type { captureView as capturePhoneView } from './viewCapture';

const CSS_ADDRESS = /url\("(?!data:|#)([^"]+)"\)/g;
const AT_REST = '* { animation: none !important; transition: none !important }';

/** A file that cannot be read is left out of the picture. */
async function dataUriOf(address: string) {
  try {
    const file = await (await fetch(address)).blob();
    return await new Promise<string>((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(String(reader.result));
      reader.onerror = reject;
      reader.readAsDataURL(file);
    });
  } catch {
    return 'data:,';
  }
}

async function withFilesEmbedded(css: string) {
  const files = await Promise.all([...css.matchAll(CSS_ADDRESS)].map(([, url = '']) => dataUriOf(url)));
  return css.replace(CSS_ADDRESS, () => `url("${files.shift()}")`);
}

const elementsOf = (root: HTMLElement) => [root, ...root.querySelectorAll<HTMLElement>('*')];

/** The page's rules, with only the faces that the view uses. */
function rulesFor(view: HTMLElement) {
  const faces = new Set(elementsOf(view).map((element) => getComputedStyle(element).fontFamily));
  return [...document.styleSheets]
    .flatMap((sheet) => [...sheet.cssRules])
    .filter((rule) => !(rule instanceof CSSFontFaceRule) || faces.has(rule.style.fontFamily))
    .map((rule) => rule.cssText)
    .join('\n');
}

/** An SVG picture loads nothing from outside, so the copy carries its styles, faces and pictures. */
async function selfContainedCopy(view: HTMLElement) {
  const copy = document.importNode(view, true);
  const { width, height } = getComputedStyle(view);
  Object.assign(copy.style, { width, height, position: 'relative', inset: 0, margin: 0, transform: 'none' });

  const rules = document.createElement('style');
  rules.textContent = `${await withFilesEmbedded(rulesFor(view))}\n${AT_REST}`;
  await Promise.all(
    elementsOf(copy).map(async (element) => {
      element.style.backgroundImage = await withFilesEmbedded(element.style.backgroundImage);
      if (element instanceof HTMLImageElement) element.src = await dataUriOf(element.src);
    }),
  );
  return [rules, copy].map((node) => new XMLSerializer().serializeToString(node)).join('');
}

/** The browser draws the view itself. The library's painter drops ellipses and the faces of text in icons. */
export const captureView: typeof capturePhoneView = async (view, { format = 'png', quality = 1 } = {}) => {
  const element: unknown = view.current;
  if (!(element instanceof HTMLElement)) throw new Error('The view to capture is not mounted');
  const { offsetWidth: width, offsetHeight: height } = element;

  const content = `<foreignObject width="100%" height="100%">${await selfContainedCopy(element)}</foreignObject>`;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" style="background: #fff">${content}</svg>`;
  const picture = new Image();
  picture.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
  await picture.decode();

  const canvas = document.createElement('canvas');
  canvas.width = width * devicePixelRatio;
  canvas.height = height * devicePixelRatio;
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
};
