import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';
import { brokerPackageEpics } from './broker/brokerPackageEpics';
import { brokerShopEpics } from './brokerShop/brokerShopEpics';
import { ownerPackageEpics } from './owner/ownerPackageEpics';

export const packagesEpics: readonly AppEpic<SellerState>[] = [
  ...brokerPackageEpics,
  ...brokerShopEpics,
  ...ownerPackageEpics,
];
