import type { PinningProject, PinningUnit } from './PinningProject';

/** For one unit of area. Where two decimals would leave nothing of it, it keeps all. */
export const rateOf = (price: number, area: number): number => {
  if (!area) return 0;
  return Math.round((price / area) * 100) / 100 || price / area;
};

/** The rate follows the area and the price, and the price follows the rate. */
export const withArea = (unit: PinningUnit, area: number): PinningUnit => ({
  ...unit,
  area,
  updatedPerUnitRate: rateOf(unit.updatedPrice, area),
  error: { ...unit.error, area: undefined },
});

export const withPrice = (unit: PinningUnit, price: number): PinningUnit => ({
  ...unit,
  updatedPrice: price,
  updatedPerUnitRate: rateOf(price, unit.area),
  error: { ...unit.error, price: undefined },
});

export const withRate = (unit: PinningUnit, rate: number): PinningUnit => ({
  ...unit,
  updatedPerUnitRate: rate,
  updatedPrice: unit.area ? Math.round(rate * unit.area) : unit.updatedPrice,
  error: { ...unit.error, price: undefined },
});

export const unitsOf = ({ inventoryConfigIdsMap: ids, inventoryConfigs: units }: PinningProject) =>
  ids.flatMap((id) => units[id] ?? []);

export const changeUnits = (
  project: PinningProject,
  change: (unit: PinningUnit, id: string) => PinningUnit,
): PinningProject => ({
  ...project,
  inventoryConfigs: Object.fromEntries(
    Object.entries(project.inventoryConfigs).map(([id, unit]) => [id, change(unit, id)]),
  ),
});
