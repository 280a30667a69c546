/*
 * Places a picture at the top right, out of the layout's flow and hidden from screen readers. It
 * takes no room, so the text beside it has to keep its own distance.
 */
import { StyleSheet } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

interface HeaderIllustrationProps {
  imageUrl: string;
  /** On the page of newcomers. */
  nu?: boolean;
}

/** The picture in the corner of a page's head. */
export const HeaderIllustration = ({ imageUrl, nu = false }: HeaderIllustrationProps) => (
  <KitImage
    accessible={false}
    resizeMode="contain"
    source={imageUrl}
    style={[styles.picture, nu ? styles.newcomer : styles.returning]}
  />
);

/**
 * Newcomers get the smaller size, 160 by 126 before scaling, against 240 by 150.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 5, right: 0, zIndex: 1 },
  newcomer: { width: scale(160), height: scale(126) },
  returning: { width: scale(240), height: scale(150) },
});
