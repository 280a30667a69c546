/*
 * Explains the verified mark in a sheet, below a short summary of the home if one is passed. Being
 * mounted is what opens it: `isOpen` is fixed to true, so the parent decides by rendering it or
 * not.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '../../../ui/images/KitImage';
import { Sheet } from '../../../ui/sheets/Sheet';
import { useSheet } from '../../../ui/sheets/useSheet';
import { RoleText } from '../../../ui/text/RoleText';
import { textOf } from '../../../shared/utilities/answerFields';
import { VerifiedAnswer } from '../../search/filters/VerifiedAnswer';
import { isProject, type Listing } from '../listingFields';
import { getDeveloperInfo } from '../listingTexts';
import { getCardPrice, getPrimaryText } from './cardTexts';

/**
 * The picture and the developer line are left out when their text is empty. A developer is looked
 * up for projects only, so a resale flat shows just its title and price.
 */
const HomeInShort = ({ home }: { home: Listing }) => {
  const picture = textOf(home.coverImageUrl);
  const developer = isProject(home) ? getDeveloperInfo(home) : '';
  return (
    <View style={styles.home}>
      {picture !== '' && <KitImage resizeMode="cover" source={picture} style={styles.picture} />}
      <View style={styles.texts}>
        <RoleText kind="heading" numberOfLines={2}>
          {getPrimaryText(home)}
        </RoleText>
        {developer !== '' && <RoleText tone="quiet">by {developer}</RoleText>}
        <RoleText>{getCardPrice(home)}</RoleText>
      </View>
    </View>
  );
};

interface VerifiedSheetProps {
  /** Without it only the word is explained. */
  home?: Listing;
  /**
   * The parent has to stop rendering the sheet here, as nothing inside turns `isOpen` to false.
   */
  onClosed: () => void;
}

/** What it means that this home is verified. Open as long as it is there. */
export const VerifiedSheet = ({ home, onClosed }: VerifiedSheetProps) => (
  <Sheet sheet={useSheet({ isOpen: true, onClosed })}>
    {home && <HomeInShort home={home} />}
    <VerifiedAnswer />
  </Sheet>
);

const styles = StyleSheet.create({
  home: { flexDirection: 'row', gap: 12, paddingHorizontal: 24, paddingTop: 4, paddingBottom: 16 },
  picture: { width: 88, height: 72, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
