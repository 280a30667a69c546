/*
 * Draws the top of the rewards page: a picture that fills the header, and over it a row with the
 * optional back arrow and the golden heading. The picture is placed absolutely, so the row and its
 * margins alone give the header its height.
 */
import { StyleSheet, View } from 'react-native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { constants } from '../couponThemes';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { GoldenHeading } from './GoldenHeading';

/**
 * HEADING_IMAGE marks the view around GoldenHeading, which is drawn as text. Changing either value
 * breaks the tests or tools that look for it.
 */
export const RewardsTestIds = {
  BACK_BUTTON: 'Rewards_back_button',
  HEADING_IMAGE: 'Rewards_heading_image',
} as const;

/** Without `onBackClick` there is no way back from here. */
export const RewardsHeader = ({ onBackClick }: { onBackClick?: () => void }) => (
  <View>
    <KitImage resizeMode="cover" source={REWARDS_IMAGES.hero} style={styles.picture} />
    <View style={styles.row}>
      <View style={styles.back}>
        {onBackClick && (
          <PressArea
            accessibilityLabel="Back"
            hitSlop={16}
            onPress={onBackClick}
            testID={RewardsTestIds.BACK_BUTTON}
          >
            <ArrowLeft color={COLORS.white} size={20} />
          </PressArea>
        )}
      </View>
      <View testID={RewardsTestIds.HEADING_IMAGE}>
        <GoldenHeading text={constants.TITLE_MY_REWARDS} />
      </View>
    </View>
  </View>
);

/**
 * The back box keeps its 20 by 20 even without an arrow, so the heading stays in the same place
 * either way. The large bottom margin leaves room for the picture below the row.
 */
const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 24,
    marginTop: 16,
    marginBottom: scale(138),
  },
  back: { width: 20, height: 20, marginRight: scale(85) },
});
