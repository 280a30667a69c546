import { LayoutAnimation } from 'react-native';

const { Types, Properties } = LayoutAnimation;

/** Whatever appears, moves or changes its size in the next layout does so gently. */
export const configureLayoutAnimation = (): void =>
  LayoutAnimation.configureNext({
    duration: 300,
    create: { type: Types.easeInEaseOut, property: Properties.opacity },
    update: { type: Types.easeInEaseOut },
  });
