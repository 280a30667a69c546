/*
 * Builds two flat lists of localities, with their positions and prices, from tables that are
 * grouped by city. localitiesOf does it for both tables once, when the module loads, and puts the
 * city and an id on each row. The lists stay apart, so code that wants every place has to read
 * both.
 */
import { uuidOf } from './random';

export interface Locality {
  /**
   * Made from city and name, not from the position in the table: rows can change places, but a new
   * spelling means other input for the id.
   */
  id: string;
  name: string;
  city: string;
  latitude: number;
  longitude: number;
  /** Rupees for a square foot, to buy and for a month's rent. */
  buyRate: number;
  /**
   * In Whitefield 1000 square feet cost 9,200,000 to buy at 9200, and 32,000 a month to rent at
   * 32.
   */
  rentRate: number;
}

/**
 * The order matters: all four numbers have the same type, so the compiler doesn't notice a
 * latitude swapped with a longitude, or the two rates.
 */
type Row = [name: string, latitude: number, longitude: number, buyRate: number, rentRate: number];

/**
 * The keys become the city of each locality. They are spelled like the cities in people.ts, and
 * have to stay so for a comparison by name to match.
 */
const ROWS: Record<string, Row[]> = {
  Bengaluru: [
    ['Whitefield', 12.9698, 77.75, 9200, 32],
    ['HSR Layout', 12.9116, 77.6389, 13500, 42],
    ['Indiranagar', 12.9784, 77.6408, 17500, 55],
    ['Electronic City', 12.8452, 77.6602, 6300, 22],
    ['Hebbal', 13.0358, 77.597, 10800, 33],
    ['Jayanagar', 12.9308, 77.5838, 14800, 38],
  ],
  Mumbai: [
    ['Andheri West', 19.1364, 72.8296, 24000, 62],
    ['Powai', 19.1176, 72.906, 25500, 60],
    ['Bandra West', 19.0596, 72.8295, 48000, 110],
    ['Chembur', 19.0522, 72.9005, 21500, 52],
    ['Borivali West', 19.2307, 72.8567, 19500, 45],
    ['Thane West', 19.2183, 72.9781, 14500, 34],
  ],
  Pune: [
    ['Baner', 18.559, 73.7868, 10200, 28],
    ['Hinjawadi', 18.5913, 73.7389, 7800, 22],
    ['Kothrud', 18.5074, 73.8077, 12500, 26],
    ['Viman Nagar', 18.5679, 73.9143, 11000, 32],
    ['Wakad', 18.5987, 73.7688, 8700, 24],
    ['Hadapsar', 18.5089, 73.926, 8400, 22],
  ],
  Hyderabad: [
    ['Gachibowli', 17.4401, 78.3489, 9300, 30],
    ['Kondapur', 17.4622, 78.3568, 8600, 27],
    ['Banjara Hills', 17.4156, 78.4347, 13500, 35],
    ['Madhapur', 17.4483, 78.3915, 9800, 32],
    ['Kukatpally', 17.4948, 78.3996, 7600, 22],
    ['Manikonda', 17.4053, 78.3772, 7200, 21],
  ],
  'New Delhi': [
    ['Dwarka', 28.5921, 77.046, 12800, 30],
    ['Vasant Kunj', 28.5293, 77.1541, 18500, 42],
    ['Saket', 28.5245, 77.2066, 19500, 46],
    ['Janakpuri', 28.6219, 77.0878, 14500, 32],
    ['Mayur Vihar', 28.608, 77.295, 13800, 29],
    ['Rohini', 28.7383, 77.0822, 12500, 26],
  ],
  Chennai: [
    ['Velachery', 12.9815, 80.218, 9200, 26],
    ['Anna Nagar', 13.085, 80.2101, 14500, 34],
    ['Sholinganallur', 12.901, 80.2279, 6900, 22],
    ['Adyar', 13.0012, 80.2565, 16500, 38],
    ['Porur', 13.0382, 80.1565, 7400, 21],
    ['T. Nagar', 13.0418, 80.2341, 17800, 40],
  ],
};

/** Where nobody of ours lives, but homes can be found. */
const MORE_ROWS: Record<string, Row[]> = {
  Kolkata: [
    ['Salt Lake', 22.5867, 88.4171, 8200, 22],
    ['New Town', 22.5754, 88.4798, 6400, 18],
    ['Behala', 22.4986, 88.3103, 5200, 15],
  ],
  Noida: [
    ['Sector 62', 28.6274, 77.3719, 7800, 21],
    ['Sector 137', 28.5107, 77.4033, 8100, 22],
  ],
  Gurgaon: [
    ['Sohna Road', 28.4089, 77.0424, 11200, 30],
    ['Golf Course Road', 28.4519, 77.0969, 19500, 48],
  ],
  Ahmedabad: [
    ['Bopal', 23.0333, 72.4634, 5100, 15],
    ['Satellite', 23.0276, 72.5196, 7600, 20],
  ],
  Thane: [
    ['Ghodbunder Road', 19.2647, 72.9711, 13200, 31],
    ['Kolshet', 19.2403, 72.9952, 14100, 32],
  ],
  'Navi Mumbai': [
    ['Kharghar', 19.0473, 73.0699, 11800, 27],
    ['Vashi', 19.0771, 72.9987, 16500, 38],
  ],
};

/**
 * Keeps the order of the table, city by city and row by row. As the city goes into the id, two
 * cities can have a locality of the same name.
 */
const localitiesOf = (table: Record<string, Row[]>): Locality[] =>
  Object.entries(table).flatMap(([city, rows]) =>
    rows.map(([name, latitude, longitude, buyRate, rentRate]) => ({
      id: uuidOf('locality', city, name),
      name,
      city,
      latitude,
      longitude,
      buyRate,
      rentRate,
    })),
  );

export const LOCALITIES: readonly Locality[] = localitiesOf(ROWS);
/**
 * A search in LOCALITIES alone finds nothing in these cities, Kolkata for example.
 */
export const MORE_LOCALITIES: readonly Locality[] = localitiesOf(MORE_ROWS);
