export interface Point {
  latitude: number;
  longitude: number;
}

/** Whether a line from the point to the edge of the map crosses the outline an odd number of times. */
export const isMarkerInsidePolygon = (point: Point, polygon: readonly Point[] = []): boolean =>
  polygon.reduce((isInside, one, index) => {
    const other = polygon.at(index - 1) ?? one;
    if (one.longitude > point.longitude === other.longitude > point.longitude) return isInside;
    const along = (point.longitude - one.longitude) / (other.longitude - one.longitude);
    const crossing = one.latitude + (other.latitude - one.latitude) * along;
    return point.latitude < crossing ? !isInside : isInside;
  }, false);
