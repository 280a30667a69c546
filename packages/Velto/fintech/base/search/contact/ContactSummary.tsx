/*
 * Draws a short card of one home, with its picture, title, price and second line, and below it, if
 * asked, a row for each seller. The texts come from the parsed record, while the raw listing gives
 * the price and a spare title. Parts without data are left out or replaced by a general word, so a
 * sparse listing still gives a readable card.
 */
import { StyleSheet, View } from 'react-native';
import { getCardPrice } from '@tavreno/common/domain/listings/card/cardTexts';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { CrfRecord } from './crfRecord';

interface ContactSummaryProps {
  /**
   * The raw listing, read for its price and, when the record has no title, for its name.
   */
  home: Listing;
  /**
   * Has to be parsed from the same home, since nothing here compares the two.
   */
  record: CrfRecord;
  /**
   * Off unless asked for; the partial numbers are part of these rows and stay hidden with them.
   */
  showsSellers?: boolean;
}

/** Which home it is about, and who sells it. */
export const ContactSummary = ({ home, record, showsSellers = false }: ContactSummaryProps) => {
  const { inset } = useRoles();
  // An empty title falls back to the home's name and then to "This home". An empty image leaves
  // out the picture, and the texts take the whole width.
  const { title, subTitle, image, sellerData } = record;
  return (
    <View style={styles.summary}>
      <View style={styles.home}>
        {image !== '' && <KitImage source={image} style={[styles.picture, { backgroundColor: inset }]} />}
        <View style={styles.texts}>
          <RoleText kind="heading" numberOfLines={2}>
            {title || textOf(home.name) || 'This home'}
          </RoleText>
          {Boolean(home.property_price) && <RoleText numberOfLines={1}>{getCardPrice(home)}</RoleText>}
          {Boolean(subTitle) && (
            <RoleText kind="note" numberOfLines={1} tone="quiet">
              {subTitle}
            </RoleText>
          )}
        </View>
      </View>
      {showsSellers &&
        sellerData.map(({ name, seller_label: label, partialContact }, index) => (
          <View key={index} style={[styles.seller, { backgroundColor: inset }]}>
            <View style={styles.texts}>
              <RoleText numberOfLines={1}>{textOf(name) || 'Seller'}</RoleText>
              {textOf(label) !== '' && (
                <RoleText kind="note" tone="quiet">
                  {textOf(label)}
                </RoleText>
              )}
            </View>
            {partialContact && <RoleText tone="quiet">{partialContact}</RoleText>}
          </View>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  summary: { gap: 10 },
  home: { flexDirection: 'row', gap: 12 },
  picture: { width: 88, height: 72, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  seller: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8 },
});
