/*
 * Draws a card with a thumbnail, a play sign and two texts that invite the seller to watch the
 * training video. Only the thumbnail can be pressed, and only if `playIconClickable` is on. The
 * press opens the video screen without parameters, so that screen reports `auto_play` as false.
 */
import Play from 'lucide-react-native/icons/play';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerNavigation } from '../useSellerNavigation';
import { VIDEO_CONSTANTS } from './VIDEO_CONSTANTS';

const { KNOW_HOW_TO_UPLOAD_LISTING, WATCH_THIS_VIDEO, PLAY_VIDEO } = VIDEO_CONSTANTS;

const IMAGES = imageRegistry({ thumbnail: () => require('../../assets/img/home/trainingVideo.webp') });

interface TrainingVideoCardProps {
  /**
   * Turned off, the sign is only a picture and the card has no press of its own, which leaves the
   * press to whatever holds the card.
   */
  playIconClickable?: boolean;
  /** Of the box that holds all of it. */
  subContainerStyle?: StyleProp<ViewStyle>;
}

/** Leads to the video that shows how to post a property. */
export const TrainingVideoCard = ({
  playIconClickable = true,
  subContainerStyle,
}: TrainingVideoCardProps) => {
  const navigation = useSellerNavigation();
  // Built once for both branches below, so the sign looks the same whether it can be pressed or
  // not.
  const sign = (
    <View style={styles.sign}>
      <Play color={COLORS.white} fill={COLORS.white} size={14} />
    </View>
  );
  return (
    <View style={[styles.card, subContainerStyle]}>
      <View>
        <KitImage source={IMAGES.thumbnail} style={styles.thumbnail} />
        {playIconClickable ? (
          <PressArea
            accessibilityLabel={PLAY_VIDEO}
            onPress={() => navigation.navigate('SELLER_VIDEO_SCREEN')}
            style={styles.play}
            testID="playTrainingVideo"
          >
            {sign}
          </PressArea>
        ) : (
          <View style={styles.play}>{sign}</View>
        )}
      </View>
      <View style={styles.texts}>
        <RoleText kind="heading">{KNOW_HOW_TO_UPLOAD_LISTING}</RoleText>
        <RoleText tone="quiet">{WATCH_THIS_VIDEO}</RoleText>
      </View>
    </View>
  );
};

const SIDE = 72;

/**
 * `play` fills the box around the thumbnail, so the whole 72 by 72 takes the press and not just
 * the sign of 32. That box holds nothing else in the flow, which keeps the sign centred on the
 * picture. `texts` takes the width that is left, so long words wrap instead of pushing past the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  thumbnail: { width: SIDE, height: SIDE, borderRadius: 8 },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '#555555cc',
  },
  texts: { flex: 1, rowGap: 2 },
});
