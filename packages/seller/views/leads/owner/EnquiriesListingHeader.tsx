/*
 * Shows an owner's listings as a row of chips that works like a radio group, and keeps the chosen
 * one in view. The listings and the choice come from the store through one selector; pressing a
 * chip dispatches fetchSelectListingData, and the new choice comes back the same way. Nothing
 * about the choice is kept in the component. The scroll offset is reckoned from the place of the
 * choice among the chips, so it relies on chips of a fixed width and gap.
 */
import { useCallback, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import House from 'lucide-react-native/icons/house';
import { ScrollView, StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { serviceTitle } from '../../shared/tabs/ServiceTabs';
import { fetchSelectListingData } from '../leadActions';
import {
  isCommercial,
  setLocationProperty,
  type ListingToChoose,
} from '../../listings/chosen/ownerListingChoice';
import { OwnerLeadSelectors } from './ownerListingLeads';

const { COUNT_LISTING, ENQUIRIES, ENQUIRIES_FOR } = SELLER_CONSTANTS;

/**
 * Used by the chip's style and by the scroll offset, which must agree. With the gap of 10 a step
 * is 190, so the third chip, at index 2, is scrolled to 380.
 */
const WIDTH = 180;
const GAP = 10;

interface ChipProps {
  item: ListingToChoose;
  /**
   * Comes from comparing objects, not ids: the chosen listing has to be the very object that is in
   * the list. The offset looks it up in the same way.
   */
  isSelected: boolean;
  isSingleItem: boolean;
  showServiceTags: boolean;
}

const Chip = ({ item, isSelected, isSingleItem, showServiceTags }: ChipProps) => {
  const dispatch = useSellerDispatch();
  // Without a usable address for the cover, a house icon takes its place.
  const cover = textOf(item.cover_image_url);
  const isComm = isCommercial(item);
  // An id alone doesn't say which listing is meant, so the service and the kind of property go
  // along. The void drops what dispatch gives back, since the handler waits for nothing.
  const select = (): void =>
    void dispatch(
      fetchSelectListingData({ listingId: item.id, type: item.serviceKey, isCommercial: isComm }),
    );
  // A single listing takes the plain style even when it is selected: with nothing to choose from,
  // no border or highlight is needed.
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={select}
      style={[styles.chip, isSingleItem ? styles.single : isSelected && styles.selected]}
      testID={`listingChip_${item.id}_${item.serviceKey}`}
    >
      <View style={[styles.picture, isSingleItem && styles.round]}>
        {cover ? (
          <KitImage cacheImage source={cover} style={styles.photo} />
        ) : (
          <House color={COLORS.white} size={16} />
        )}
      </View>
      <View style={styles.texts}>
        <BaseText look={styles.text} numberOfLines={3}>
          {setLocationProperty(item)}
        </BaseText>
        {showServiceTags && (
          <BaseText look={styles.tag}>{serviceTitle(item.serviceKey, undefined, isComm)}</BaseText>
        )}
      </View>
    </PressArea>
  );
};

/** Whose enquiries an owner sees, and their other listings to choose from. */
export const EnquiriesListingHeader = () => {
  const { allData, showServiceTag, listing } = useSellerSelector(OwnerLeadSelectors.getSelectListing);
  // Changes the title and adds a count of 0. The scroller stays mounted but has no chips.
  const isEmpty = allData.length === 0;
  const scroller = useRef<ScrollView>(null);
  // A card may have led here for one that stands far behind. A tab that isn’t in front can’t scroll.
  const x = (listing ? allData.indexOf(listing) : 0) * (WIDTH + GAP);
  // Scrolls when the tab comes to the front, and again when x changes while it is there. Without
  // useCallback the effect would get a new function and run on each render, pulling the row back
  // while an owner looks through it.
  useFocusEffect(useCallback(() => scroller.current?.scrollTo({ x, animated: false }), [x]));
  // The scroller also moves when its content changes size, because chips that arrive after the
  // first scroll weren't there to be scrolled to. The keys join id, service and kind, so listings
  // that share an id but differ in one of the others stay apart.
  return (
    <View style={styles.panel}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {isEmpty ? ENQUIRIES : ENQUIRIES_FOR}
      </BaseText>
      {isEmpty && <BaseText look={styles.count}>{COUNT_LISTING(0)}</BaseText>}
      <ScrollView
        ref={scroller}
        horizontal
        accessibilityRole="radiogroup"
        contentContainerStyle={styles.chips}
        onContentSizeChange={() => scroller.current?.scrollTo({ x, animated: false })}
        showsHorizontalScrollIndicator={false}
      >
        {allData.map((item) => (
          <Chip
            key={`${item.id}_${item.serviceKey}_${isCommercial(item)}`}
            isSelected={item === listing}
            isSingleItem={allData.length === 1}
            item={item}
            showServiceTags={showServiceTag}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const WHITE_70 = 'rgba(255, 255, 255, 0.7)';

/**
 * The chip and the row must keep WIDTH and GAP for the offset to fit. Only the single chip gives
 * up the width, and at index 0 its offset is 0 anyway.
 */
const styles = StyleSheet.create({
  panel: {
    rowGap: 5,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: COLORS.black,
  },
  title: { ...TEXT_STYLES.heading, lineHeight: 20, color: COLORS.white },
  count: { ...TEXT_STYLES.body, fontSize: 16, color: WHITE_70 },
  chips: { columnGap: GAP },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    width: WIDTH,
    minHeight: 44,
    padding: 5,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: 'rgba(255, 255, 255, 0.3)',
  },
  selected: { borderColor: COLORS.white, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  single: { width: 'auto', borderWidth: 0 },
  picture: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    overflow: 'hidden',
  },
  round: { borderRadius: 14 },
  photo: { width: 28, height: 28 },
  texts: { flexShrink: 1 },
  text: { ...TEXT_STYLES.body, lineHeight: 16, color: 'rgba(255, 255, 255, 0.8)' },
  tag: { ...TEXT_STYLES.note, fontSize: 10, lineHeight: 14, color: WHITE_70 },
});
