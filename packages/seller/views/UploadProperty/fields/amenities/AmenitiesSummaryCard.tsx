/*
 * Sums up the chosen amenities in a card, one line for the flat and one for the society, above a
 * link to the list. The strings come ready-made, and a group with no text takes no line.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';

interface AmenitiesSummaryCardProps {
  onPress: () => void;
  flatTitle?: string;
  flatSectionDescription?: string;
  societyTitle?: string;
  societySectionDescription?: string;
}

/**
 * A missing text becomes '' and the result false, which React draws as nothing, so the card's
 * rowGap adds no space for it. With the title 'Flat' and the text 'Sofa, Bed' the line reads
 * 'Flat: Sofa, Bed'.
 */
const Line = ({ title = '', text = '' }: { title?: string; text?: string }) =>
  text !== '' && (
    <RoleText kind="note">
      {title !== '' && <RoleText style={styles.medium}>{`${title}: `}</RoleText>}
      {text}
    </RoleText>
  );

/** What has been chosen, and the way to more. */
export const AmenitiesSummaryCard = ({
  onPress,
  flatTitle,
  flatSectionDescription,
  societyTitle,
  societySectionDescription,
}: AmenitiesSummaryCardProps) => {
  // The background comes from a hook, so it is joined on at render and can't sit in the static
  // styles.
  const { inset } = useRoles();
  return (
    <View style={[styles.card, { backgroundColor: inset }]} testID="uploadAmenitiesCard">
      <Line text={flatSectionDescription} title={flatTitle} />
      <Line text={societySectionDescription} title={societyTitle} />
      <PressArea hitSlop={10} onPress={onPress} style={styles.more} testID="uploadAmenities">
        <RoleText kind="note" style={styles.medium} tone="accent">
          {uploadPropertyConstants.ADD_MORE_PLUS}
        </RoleText>
      </PressArea>
    </View>
  );
};

/**
 * In medium, fontSize follows the spread so that 12 holds whatever the font style brings.
 */
const styles = StyleSheet.create({
  card: { rowGap: 10, padding: 10, borderRadius: 8 },
  more: { alignSelf: 'center' },
  medium: { ...FONTS.getFontStyle('500'), fontSize: 12 },
});
