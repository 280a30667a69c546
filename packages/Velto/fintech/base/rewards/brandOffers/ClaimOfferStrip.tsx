/*
 * Draws the strip of an offer that claims it or copies its code. What it shows follows from three
 * things in turn: a running claim gives a spinner, a missing code gives a label, and otherwise the
 * code stands beside a copy sign. It keeps no state, so the page has to pass the new props once a
 * press has had its effect.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Copy from 'lucide-react-native/icons/copy';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { constants } from '../couponThemes';

export interface ClaimOfferStripProps {
  containerStyle?: StyleProp<ViewStyle>;
  image?: number;
  code?: string | null;
  /** The page that shows it. */
  source: string;
  /**
   * It may be true while there is still no code; the strip then reads 'Claimed' and can't be
   * pressed.
   */
  isClaimed: boolean;
  isCodeLoading: boolean;
  /** Copies the code, or claims the offer while it has none. */
  onClaimNowStripPressed: () => void;
  /** Its code, when that has come by another way. */
  retreivedCouponCode: AnswerFields;
  /** Then a press is the page's own. */
  staticCard: boolean;
  /**
   * Takes the place of onClaimNowStripPressed when staticCard is set, so a press calls one of the
   * two and not both.
   */
  onStaticCardPress: () => void;
}

/** An offer to claim. While that runs it is busy, then it is a code to copy. */
export const ClaimOfferStrip = ({
  containerStyle,
  image,
  code: ownCode,
  source,
  isClaimed,
  isCodeLoading,
  onClaimNowStripPressed,
  retreivedCouponCode,
  staticCard,
  onStaticCardPress,
}: ClaimOfferStripProps) => {
  // An empty code counts as none, like null, and the retrieved one is used instead. The offer's
  // own code wins when both are there.
  const code = ownCode || textOf(retreivedCouponCode.couponCode);
  const renderContent = () => {
    // Loading is asked first, so the spinner stays even if a code has already come.
    if (isCodeLoading)
      return (
        <Loading>
          <ActivityIndicator color={COLORS.purple} size="small" />
        </Loading>
      );
    if (!code)
      return (
        <SimpleText
          fontType="medium"
          style={styles.claim}
          text={isClaimed ? 'Claimed' : 'Claim now'}
          type={textTypes.regular}
        />
      );
    return (
      <View style={styles.row}>
        <SimpleText
          fontType="medium"
          numberOfLines={1}
          style={styles.code}
          text={code}
          type={textTypes.regular}
        />
        <Copy color={COLORS.purple} size={14} />
        <SimpleText fontType="medium" style={styles.claim} text={constants.COPY} type={textTypes.small} />
      </View>
    );
  };
  // Disabled while a claim runs, so that a second press can't start another, and when the offer is
  // claimed without a code, as there is nothing to copy. This holds for a static card too.
  return (
    <PressArea
      activeOpacity={0.7}
      disabled={isCodeLoading || (isClaimed && !code)}
      onPress={staticCard ? onStaticCardPress : onClaimNowStripPressed}
      style={[styles.strip, containerStyle]}
      testID={`claim_strip_${source}`}
    >
      {image !== undefined && <KitImage resizeMode="cover" source={image} style={styles.picture} />}
      {renderContent()}
    </PressArea>
  );
};

/**
 * The picture lies absolutely behind the content and fills the strip; overflow keeps it inside the
 * rounded corners.
 */
const styles = StyleSheet.create({
  strip: {
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: COLORS.white,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  code: { flexShrink: 1, marginRight: 6, letterSpacing: 1, color: COLORS.black2 },
  claim: { color: COLORS.purple },
});
