import type { StyleProp, ViewStyle } from 'react-native';
import type { Action } from '@reduxjs/toolkit';
import type { SellerState } from '../../../shared/state/SellerState';

export interface PriceFieldProps {
  /** The field’s name. */
  placeholder: string;
  style?: StyleProp<ViewStyle>;
}

/** Where a field of the price step keeps what it is told. */
export interface PriceFieldPlace<Value> {
  getValue: (state: SellerState) => Value;
  getError: (state: SellerState) => string;
  setValue: (value: NonNullable<Value>) => Action;
  /** By default it always shows. */
  isShown?: (state: SellerState) => boolean;
  testID: string;
}

export const always = (): boolean => true;
