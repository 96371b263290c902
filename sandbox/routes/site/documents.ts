/*
 * Serves short legal documents as PDFs written by hand, one page each. The name picks a title and
 * a text, and onePagePdf builds the file around them on every request.
 */
import { content, found } from '../../kit/answers';
import type { Routes } from '../../kit/call';

// Without accents: the fonts built into PDF readers have no Vietnamese letters.
const DOCUMENTS = new Map([
  [
    'privacy-policy.pdf',
    ['Chinh sach quyen rieng tu', 'Tavrine chi dung du lieu cua ban de phuc vu don hang.'],
  ],
  ['terms-of-service.pdf', ['Dieu khoan dich vu', 'Khi su dung Kivo, ban dong y voi cac dieu khoan nay.']],
]);

/**
 * Both strings go between PDF parentheses unescaped, so they must hold no backslash or unbalanced
 * parenthesis.
 */
function onePagePdf([title, text]: string[]) {
  const drawing = `BT /F 22 Tf 56 770 Td (${title}) Tj /F 13 Tf 0 -36 Td (${text}) Tj ET`;
  // The position in this list fixes the object's number: "4 0 R" means the fourth entry.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let body = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [position, object] of objects.entries()) {
    // Notes the offset before the object is appended. The first is 9, the length of the header
    // line. Characters equal bytes only while the text is ASCII.
    index += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${position + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${body}${index}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF`;
}

export const routes: Routes = {
  'GET /documents/:name': (call) =>
    content('application/pdf', Buffer.from(onePagePdf(found(DOCUMENTS.get(call.param('name')), 'Document')))),
};
