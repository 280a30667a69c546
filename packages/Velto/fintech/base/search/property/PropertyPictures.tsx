import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardPictures } from '@tavreno/common/domain/listings/card/CardPictures';
import { RequestImageSlot } from '@tavreno/common/domain/listings/card/RequestImageSlot';
import { recordsIn, wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { contactSeller } from '../contact/contactSeller';
import { trackImageViewedEvent } from '../results/searchEvents';

const SOURCE = 'vertical_gallery';
const HEIGHT = 230;

/** The pictures of a home, by what they show. */
export const PropertyPictures = ({ home, isLoading }: { home: Listing; isLoading: boolean }) => {
  const dispatch = useSuiteDispatch();
  const { inset } = useRoles();
  const [chosen, setChosen] = useState<string>();
  const pictures = recordsIn(home.gallery_images).filter(({ src }) => textOf(src));
  const tabs = [...new Set(pictures.map(({ category }) => textOf(category)).filter(Boolean))];
  // The tabs of a list's short gallery may go when all pictures come.
  const tab = tabs.find((name) => name === chosen) ?? tabs[0];
  const shown = pictures.filter(({ category }) => tab === undefined || textOf(category) === tab);

  if (!pictures.length && isLoading) return <View style={[styles.place, { backgroundColor: inset }]} />;
  if (!pictures.length)
    return (
      <RequestImageSlot
        handleRequestImageCTA={() => contactSeller({ home, source: SOURCE })}
        property={home}
        serviceName={wordOf(home.type)}
        showNewReqBtn
      />
    );

  return (
    <View style={styles.pictures} testID="propertyPictures">
      <CardPictures key={tab} height={HEIGHT} pictures={shown.map(({ src }) => textOf(src))} />
      {tabs.length > 1 && (
        <ChipRow>
          {tabs.map((name) => (
            <Chip
              key={name}
              isSelected={name === tab}
              label={name}
              onPress={() => {
                setChosen(name);
                dispatch(
                  trackImageViewedEvent(
                    SOURCE,
                    pictures.findIndex(({ category }) => category === name),
                  ),
                );
              }}
            />
          ))}
        </ChipRow>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ pictures: { gap: 10 }, place: { height: HEIGHT } });
