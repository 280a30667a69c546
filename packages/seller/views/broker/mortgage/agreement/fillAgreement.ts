import type { AgreementTemplateData } from '../mortgageUser';
import type { AgreementNode } from './AgreementDocument';

/** To be filled in by hand. */
const BLANK = '_'.repeat(16);

/** Puts a partner’s own details into the agreement’s text. */
export const fillAgreement = (
  nodes: readonly AgreementNode[],
  details: AgreementTemplateData,
): AgreementNode[] => {
  const fill = (text: string): string =>
    text.replace(/\{\{(\w+)\}\}/g, (_whole, name: string) => details[name] || BLANK);
  return nodes.map((node) => {
    if (node.kind === 'text') return { ...node, text: fill(node.text) };
    return node.kind === 'list' ? { ...node, items: node.items.map(fill) } : node;
  });
};
