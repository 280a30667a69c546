import { createElement, type ComponentType } from 'react';
import { Section } from '@tavreno/common/ui/screens/Section';
import type { SellerState } from '../shared/state/SellerState';
import { useSellerSelector } from '../shared/state/useSellerSelector';

interface HomePartProps {
  name: string;
  isShown: (state: SellerState) => boolean;
  getComponent: () => ComponentType;
}

/** Asks once more whether it is shown: what fails at that, fails here. */
const Content = ({ isShown, getComponent }: Omit<HomePartProps, 'name'>) =>
  useSellerSelector(isShown) && createElement(getComponent());

/** A card or a banner of another capability. It fails alone. */
export const HomePart = ({ name, ...part }: HomePartProps) => (
  <Section name={name}>
    <Content {...part} />
  </Section>
);
