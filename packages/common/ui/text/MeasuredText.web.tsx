/*
 * Reports the size of a text's last line, and how many lines there are, in a browser. The callback
 * of BaseText stores the element when it mounts; each layout event then measures it and passes the
 * result to `onLastLine`.
 */
import { useRef } from 'react';
import { BaseText } from './BaseText';
import type { MeasuredTextProps } from './measuredTextProps';

/** A browser tells no lines: they are read from the page, where a line may come in pieces. */
const lastLineOf = (element: Element) => {
  const range = document.createRange();
  range.selectNodeContents(element);
  const pieces = [...range.getClientRects()].filter(({ width }) => width > 0);
  // Rounding puts pieces whose tops differ by a fraction of a pixel on the same line, so the set
  // holds one entry for each line.
  const tops = new Set(pieces.map(({ top }) => Math.round(top)));
  const lowest = pieces.filter(({ top }) => Math.round(top) === Math.max(...tops));
  // The width goes from the leftmost piece to the rightmost one, whatever their order.
  return {
    width: Math.max(...lowest.map(({ right }) => right)) - Math.min(...lowest.map(({ left }) => left)),
    height: Number.parseFloat(getComputedStyle(element).lineHeight),
    noLines: tops.size,
  };
};

export const MeasuredText = ({ onLastLine, ...rest }: MeasuredTextProps) => {
  const element = useRef<Element>(null);
  return (
    <BaseText
      {...rest}
      callback={(view) => {
        element.current = view as unknown as Element;
      }}
      onLayout={() => {
        if (element.current) onLastLine(lastLineOf(element.current));
      }}
    />
  );
};
