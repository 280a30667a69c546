/*
 * Shows testimonials from other payers as a heading above a row of cards that scrolls sideways.
 * The list comes from the Redux store; while it is empty the component draws nothing and
 * dispatches a fetch, and once the store holds some, the selector makes it draw the cards. Each
 * entry passes through fieldsOf, and its name, text and image through textOf, before they are
 * drawn.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { POCSelectors } from '../state/POCSelectors';
import { homeStrings } from './homeStrings';
import { NU_PAYMENT_OPTIONS_TEST_IDS as IDS } from './paymentOptionTestIds';

/** What others say who pay here. The page does without it when nothing comes. */
export const PayerVoices = ({ margin }: { margin: number }) => {
  const dispatch = useDispatch();
  const { inset } = useRoles();
  const voices = useSuiteSelector(POCSelectors.getTestimonials).map(fieldsOf);
  const isMissing = voices.length === 0;
  // Depends on whether the list is empty, not on the list itself, so an answer without
  // testimonials changes nothing here and starts no second fetch. With testimonials already in the
  // store none is started.
  useEffect(() => {
    if (isMissing) dispatch(PocConfigActions.fetchNURevampTestimonials(undefined));
  }, [dispatch, isMissing]);
  // Stands below the hooks, since React needs them called in the same order on every render, and
  // the fetch has to start even when nothing is drawn.
  if (isMissing) return null;
  return (
    <View testID={IDS.TESTIMONIAL_CARD}>
      <RoleText kind="heading" testID={IDS.TESTIMONIAL_CARD_HEADER}>
        {homeStrings.saidTitle}
      </RoleText>
      <ScrollView
        contentContainerStyle={[styles.row, { paddingHorizontal: margin }]}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -margin }}
      >
        {voices.map(({ id, name, text, image }, index) => (
          <View
            key={String(id ?? index)}
            style={[styles.voice, { backgroundColor: inset }]}
            testID={IDS.TESTIMONIAL_CARD_ITEM}
          >
            <View style={styles.person}>
              <KitImage cacheImage source={textOf(image)} style={styles.face} />
              <RoleText numberOfLines={1}>{textOf(name)}</RoleText>
            </View>
            <RoleText tone="quiet">{textOf(text)}</RoleText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { gap: 12, paddingTop: 12 },
  voice: { width: 240, gap: 10, padding: 16, borderRadius: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  face: { width: 32, height: 32, borderRadius: 16 },
});
