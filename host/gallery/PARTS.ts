import type { ComponentType } from 'react';
import { DatesPart } from './DatesPart';
import { HeadersPart } from './HeadersPart';
import { SectionsPart } from './SectionsPart';

/** The families of the kit. `name` is what the root's property `part` takes. */
export const PARTS: readonly { name: string; title: string; Part: ComponentType }[] = [
  { name: 'headers', title: 'Headers', Part: HeadersPart },
  { name: 'dates', title: 'Date picker', Part: DatesPart },
  { name: 'sections', title: 'Tiles and terms', Part: SectionsPart },
];
