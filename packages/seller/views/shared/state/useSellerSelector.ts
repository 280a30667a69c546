/*
 * Reads the Redux store with the seller app's state type already bound.
 */
import { useSelector } from 'react-redux';
import type { SellerState } from './SellerState';

export const useSellerSelector = useSelector.withTypes<SellerState>();
