export const RIGHT_ANGLE_DEGREES = 90

/** Roof and surface types that mean an event is played under a roof. */
export const DOME_SURFACE_TYPES: readonly string[] = ['Hardcourt indoor', 'dome', 'retractable_dome', 'Carpet indoor']

/** Compass bearing of a venue's field orientation. */
export const degreesByFieldOrientation: Readonly<Record<string, number>> = {
  N: 0,
  NE: 45,
  E: 90,
  SE: 135,
  S: 180,
  SW: 225,
  W: 270,
  NW: 315,
}
