/*
 * Plays a document picker with a fixed list of made-up files. pick opens a modal sheet and returns
 * a promise: a file's button resolves it with a File built at that moment, and cancelling rejects
 * it. The sheet leaves the page either way.
 */
import type { DocumentPickerModule } from '../../../../packages/common/platform/documentPicker.web';
import type { Sdk } from '../Sdk';

const KIB = 1024;
/**
 * 2 * MIB is 2,097,152 bytes. One file has exactly that and another has 2,097,153, so both sides
 * of such a limit can be tried.
 */
const MIB = KIB * KIB;

/** How some who asked about homes have decided. */
const OUTCOMES = [
  'Phone number,Status',
  '9000000001,Contacted',
  '9000000002,Interested',
  '9000000006,Rejected',
];

/** One of each kind, and those around the usual limit: as many empty bytes, or a text. */
const FILES: readonly [name: string, type: string, content: number | string][] = [
  ['rent-agreement.pdf', 'application/pdf', 340 * KIB],
  ['bill.jpg', 'image/jpeg', 120 * KIB],
  ['exactly-2-MB.png', 'image/png', 2 * MIB],
  ['a-byte-too-much.png', 'image/png', 2 * MIB + 1],
  ['lead-outcomes.csv', 'text/csv', OUTCOMES.join('\n')],
  ['letter.docx', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document', 40 * KIB],
  ['a-very-long-name-as-scanners-like-to-give-them-2026-12-23-09-41-07.pdf', 'application/pdf', 1 * MIB],
];

/** The phone's own files. It shows all of them, as some phones do whatever they are asked for. */
const pick = (): Promise<File> =>
  new Promise((resolve, reject) => {
    const sheet = document.createElement('dialog');
    sheet.className = 'share';
    const title = document.createElement('strong');
    title.textContent = 'Files';
    title.style.display = 'block';
    const button = (name: string, act: () => void): HTMLElement => {
      const element = document.createElement('button');
      element.textContent = name;
      Object.assign(element.style, { marginTop: '8px', maxWidth: '100%', overflowWrap: 'anywhere' });
      element.addEventListener('click', () => {
        sheet.remove();
        act();
      });
      return element;
    };
    // Leaving without a file is an error for the caller, not an empty result.
    const cancel = (): void => reject(new Error('No file was chosen'));
    sheet.append(
      title,
      ...FILES.map(([name, type, content]) =>
        button(name, () =>
          resolve(
            new File([typeof content === 'string' ? content : new Uint8Array(content)], name, { type }),
          ),
        ),
      ),
      button('Cancel', cancel),
    );
    // The Escape key closes a dialog without touching its buttons. Without this the promise would
    // stay open and the sheet would stay in the page.
    sheet.addEventListener('cancel', () => {
      sheet.remove();
      cancel();
    });
    document.body.append(sheet);
    // Needs the sheet in the document already; showModal throws for one that isn't.
    sheet.showModal();
  });

const DocumentPicker: DocumentPickerModule = { pick };

export const files: Sdk = { modules: () => ({ DocumentPicker }) };
