/*
 * Shows a listing's state as a row of small coloured labels: status, verification, promotion and
 * ID. The first three appear only when there is something to say, the ID every time. Label and
 * colour of the status come from getStatusLabel, the verification text from getVerificationStatus.
 * Pressing the ID copies it and dispatches a toast.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Copy from 'lucide-react-native/icons/copy';
import Rocket from 'lucide-react-native/icons/rocket';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@tavreno/common/platform/clipboard';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { getStatusLabel } from '../card/statusTexts';
import { getVerificationStatus, isListingVerified } from '../card/verificationTexts';
import type { ListingRecord } from '../ListingRecord';

interface PillProps {
  value: string;
  color: string;
  textColor?: string;
  icon?: ReactNode;
}

/**
 * White text is the default and goes with the stronger colours; pills on the inset colour pass
 * their own text colour.
 */
const Pill = ({ value, color, textColor = COLORS.white, icon }: PillProps) => (
  <View style={[styles.pill, { backgroundColor: color }]}>
    {icon}
    <BaseText look={[styles.text, { color: textColor }]}>{value}</BaseText>
  </View>
);

const ICON = { color: COLORS.white, size: 12 };

/** In a few words: how it stands, what lifts it, and its number, which support asks for. */
export const LargeCardPills = ({ listing }: { listing: ListingRecord }) => {
  const dispatch = useSellerDispatch();
  const { accent, success, inset, text } = ROLES.light;
  const { id, status, expiring_soon: endsSoon, is_archived: isArchived } = listing;
  // One call yields both label and colour, so the two belong together; an empty label hides the
  // pill.
  const [shownStatus, colour] = getStatusLabel(status, endsSoon, isArchived);
  const verification = getVerificationStatus(listing.verification_status);
  // Judged from the text that is shown, not the raw status. It decides the pill's background,
  // badge and text colour together.
  const isVerified = isListingVerified(verification);
  const copyId = (): void => {
    // The toast depends on what copyText returns, so the seller isn't told of a copy that it
    // reports as failed.
    if (copyText(String(id))) dispatch(showNewToast(SELLER_CONSTANTS.ID_COPIED));
  };
  return (
    <View style={styles.pills}>
      {shownStatus !== '' && <Pill color={colour} value={shownStatus} />}
      {verification !== '' && (
        <Pill
          color={isVerified ? success : inset}
          icon={isVerified && <BadgeCheck {...ICON} />}
          textColor={isVerified ? COLORS.white : text}
          value={verification}
        />
      )}
      {Boolean(listing.is_promoted_with_credits) && (
        <Pill color={accent} icon={<Rocket {...ICON} />} value={SELLER_CONSTANTS.PROMOTED} />
      )}
      <PressArea accessibilityLabel={`Copy ID ${id}`} hitSlop={10} onPress={copyId} testID="copyListingId">
        <Pill color={inset} icon={<Copy color={text} size={12} />} textColor={text} value={`ID ${id}`} />
      </PressArea>
    </View>
  );
};

/**
 * Pills that don't fit on one line wrap to the next.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
  },
  text: { ...TEXT_STYLES.note, fontSize: 12 },
});
