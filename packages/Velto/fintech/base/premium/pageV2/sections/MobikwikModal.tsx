/*
 * Lists the terms of the wallet offer in a sheet, under the offer's own title and icon. It takes
 * no params and reads the store through the selector that the offer card uses too.
 */
import { View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { BulletText } from '../../kit/BulletText';
import { TpV2ModalHeader } from '../../kit/TpV2ModalHeader';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { ShopSheet } from './ShopSheet';

/** The terms of the wallet's offer. */
export const MobikwikModal = () => {
  const { image, title, details } = fieldsOf(useSuiteSelector(tpV2Selectors.getTpOfferDataV2).data);
  // The terms lie one level deeper, in details.data. If that is not an array the list is empty,
  // and terms without text are dropped, so no bare bullets appear.
  const { data: terms } = fieldsOf(details);
  return (
    <ShopSheet>
      <TpV2ModalHeader title={textOf(title)} urlIcon={textOf(image)} />
      <View style={{ marginTop: 16 }}>
        <BulletText list={(Array.isArray(terms) ? terms : []).map(textOf).filter(Boolean)} />
      </View>
    </ShopSheet>
  );
};
