/*
 * Lays a fixed style under the caller's on a plain `View` or a `KitImage`. The other props are
 * passed on as they are, and the caller's style stands last, so it wins where both set the same
 * property.
 */
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { KitImageProps } from '../images/KitImage';
import { KitImage } from '../images/KitImage';

/** The row of a button that leads on from a card. */
export const CardCTAView = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.row, style]} />;

/** The row of a button that signs in with another account. */
export const SocialCTAView = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.row, styles.centred, style]} />
);

export const RightArrow = ({ style, ...rest }: KitImageProps) => (
  <KitImage {...rest} style={[styles.arrow, style]} />
);

/**
 * Out of the flow, so the words of a centred row are centred as if the logo weren't there.
 */
export const SocialLogo = ({ style, ...rest }: KitImageProps) => (
  <KitImage {...rest} style={[styles.logo, style]} />
);

/**
 * May stand below the components, as they read it only when they render.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'flex-start',
    flexGrow: 1,
    flexShrink: 0,
    flexBasis: 1,
  },
  centred: { justifyContent: 'center' },
  arrow: { width: 24, height: 24, marginTop: 16, marginRight: 8, marginBottom: 16, marginLeft: 16 },
  logo: { position: 'absolute', top: 0, left: 0, width: 24, height: 24, margin: 12 },
});
