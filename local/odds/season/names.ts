import { hashOf } from '../random'

export type City = readonly [name: string, abbreviation: string]

const cities = (text: string): City[] =>
  text.split(',').map((entry) => {
    const [name, abbreviation] = entry.trim().split(':')
    return [name, abbreviation] as const
  })

/** Of North America, the widest known first: a league takes as many as it has teams. */
export const AMERICAN_CITIES = cities(`
  Boston:BOS, Chicago:CHI, Denver:DEN, Dallas:DAL, Atlanta:ATL, Miami:MIA, Seattle:SEA, Houston:HOU, Detroit:DET,
  Phoenix:PHX, Toronto:TOR, New York:NY, Los Angeles:LA, Philadelphia:PHI, Minneapolis:MIN, Cleveland:CLE,
  Portland:POR, Sacramento:SAC, Milwaukee:MIL, Indianapolis:IND, Charlotte:CHA, Memphis:MEM, Orlando:ORL,
  Washington:WAS, Las Vegas:LV, Nashville:NSH, Kansas City:KC, Pittsburgh:PIT, St. Louis:STL, San Diego:SD,
  Baltimore:BAL, Cincinnati:CIN, Columbus:CLB, Austin:AUS, Montreal:MTL, Salt Lake City:SLC`)

const EUROPEAN_COUNTRIES = cities(`Germany:GER, France:FRA, Spain:ESP, England:ENG, Italy:ITA, Portugal:POR,
  Netherlands:NED, Belgium:BEL, Croatia:CRO, Denmark:DEN, Sweden:SWE, Norway:NOR`)
const COUNTRIES = [
  ...EUROPEAN_COUNTRIES,
  ...cities(`Brazil:BRA, Argentina:ARG, Uruguay:URU, Mexico:MEX, United States:USA, Japan:JPN, South Korea:KOR,
    Morocco:MAR, Senegal:SEN, Ghana:GHA, Canada:CAN, Australia:AUS`),
]

export const CITIES_BY_LEAGUE: Record<number, City[]> = {
  2: cities(`London:LON, Manchester:MAN, Liverpool:LIV, Birmingham:BIR, Newcastle:NEW, Leeds:LEE, Brighton:BRI,
    Southampton:SOU, Leicester:LEI, Nottingham:NOT, Sunderland:SUN, Bournemouth:BOU, Ipswich:IPS, Norwich:NOR,
    Sheffield:SHE, Bristol:BRS, Burnley:BUR, Watford:WAT, Luton:LUT, Derby:DER`),
  12: cities(`Coventry:COV, Stoke:STO, Preston:PRE, Plymouth:PLY, Oxford:OXF, Hull:HUL, Cardiff:CAR, Swansea:SWA,
    Portsmouth:POM, Blackburn:BLA, Reading:REA, Middlesbrough:MID, Wigan:WIG, Barnsley:BAR, Exeter:EXE, Lincoln:LIN,
    Cambridge:CAM, Northampton:NTH, Peterborough:PET, Charlton:CHT`),
  17: cities(`Madrid:MAD, Barcelona:BAR, Sevilla:SEV, Valencia:VAL, Bilbao:BIL, Vigo:VIG, Granada:GRA, Cadiz:CAD,
    Pamplona:PAM, Girona:GIR, Almeria:ALM, Palma:PAL, Oviedo:OVI, Gijon:GIJ, Malaga:MAL, Zaragoza:ZAR, Murcia:MUR,
    Valladolid:VLD`),
  10: cities(`Roma:ROM, Milano:MIL, Torino:TOR, Napoli:NAP, Firenze:FIR, Bologna:BOL, Genova:GEN, Bergamo:BER,
    Verona:VER, Udine:UDI, Cagliari:CAG, Lecce:LEC, Parma:PAR, Empoli:EMP, Venezia:VEN, Palermo:PAL, Bari:BAR,
    Como:COM`),
  11: cities(`Berlin:BER, Hamburg:HAM, Koeln:KOE, Stuttgart:STU, Bremen:BRE, Leipzig:LEI, Dortmund:DOR, Frankfurt:FRA,
    Mainz:MAI, Augsburg:AUG, Freiburg:FRE, Bochum:BOC, Kiel:KIE, Hannover:HAN, Dresden:DRE, Nuernberg:NUE,
    Muenchen:MUE, Wolfsburg:WOB`),
  9: cities(`Paris:PAR, Lyon:LYO, Marseille:MAR, Lille:LIL, Nice:NIC, Nantes:NAN, Rennes:REN, Strasbourg:STR,
    Toulouse:TOU, Montpellier:MTP, Reims:REI, Brest:BRE, Lens:LEN, Metz:MET, Auxerre:AUX, Angers:ANG, Dijon:DIJ,
    Bordeaux:BOR`),
  8: cities(`Lisboa:LIS, Porto:POR, Amsterdam:AMS, Rotterdam:ROT, Bruxelles:BRU, Wien:WIE, Zuerich:ZUE, Praha:PRA,
    Warszawa:WAR, Kobenhavn:KOB, Oslo:OSL, Stockholm:STO, Glasgow:GLA, Athina:ATH, Istanbul:IST, Budapest:BUD,
    Beograd:BEO, Zagreb:ZAG`),
  30: cities(`Guadalajara:GUA, Monterrey:MTY, Puebla:PUE, Toluca:TOL, Leon:LEO, Tijuana:TIJ, Queretaro:QUE,
    Morelia:MOR, Pachuca:PAC, Torreon:TRN, Mazatlan:MAZ, Juarez:JUA, Merida:MER, Veracruz:VER`),
  19: cities(`Toronto:TOR, Montreal:MTL, Ottawa:OTT, Hamilton:HAM, Winnipeg:WPG, Regina:REG, Calgary:CGY, Edmonton:EDM,
    Vancouver:VAN, Halifax:HFX`),
  36: COUNTRIES,
  597: COUNTRIES,
  1911: EUROPEAN_COUNTRIES,
  245: EUROPEAN_COUNTRIES,
}

export const AMERICAN_NICKNAMES = `Anvils Badgers Barges Beacons Bellows Biscuits Boulders Breakers Caravans Cinders
  Clippings Cobblers Comets Copperheads Cormorants Cyclists Drummers Dynamos Embers Ferries Fiddlers
  Foghorns Foxgloves Gliders Glaciers Harpooners Herons Hornbills Icebergs Jugglers Kettles Kingfishers Lanterns
  Lighthouses Locksmiths Mallards Marmots Meteors Millers Monsoons Moose Mustards Nightjars Otters Paddlers
  Pickles Pilots Plovers Quarriers Radishes Ramblers Ratchets Riveters Rollers Sawyers Schooners Shovels Sparks
  Steamers Tamaracks Thimbles Thunderclaps Tinkers Trolleys Tumblers Turbines Umbrellas Voles Walnuts Weathervanes
  Whistlers Windmills Yodelers Zeppelins`.split(/\s+/)

export const SOCCER_NICKNAMES = ['Rovers', 'Wanderers', 'Lanterns', 'Harbour', 'Millers', 'Kites', 'Bells', 'Orchard']

const TOWN_STARTS = `Ash Birch Bramble Cedar Clover Copper Elder Fern Flint Gold Hazel Heather Juniper Larch Maple Mill
  Moss Oak Pine Raven Reed Rowan Sage Silver Stone Thistle Willow Winter Wren Yarrow`.split(/\s+/)
const TOWN_ENDS = 'bridge brook bury dale field ford gate ham haven mont port ridge stead ton vale wick'.split(' ')

/** College towns: every pair of a start and an end once, in an order that mixes them. */
export function townName(index: number): string {
  const start = TOWN_STARTS[index % TOWN_STARTS.length]
  const end = TOWN_ENDS[(index + Math.floor(index / TOWN_STARTS.length)) % TOWN_ENDS.length]
  return start + end
}

const FIRST_NAMES = `Alder Basil Bo Casper Dario Dex Finn Gus Hugo Ike Ivo Jasper Kip Lars Leo Luca Milo Ned Nico Otis
  Pax Quill Ralf Remy Rex Rio Rollo Rory Sol Theo Toby Udo Vito Wes Yan Zed`.split(/\s+/)
const WOMENS_NAMES = `Ada Alma Bea Cleo Cora Dot Edda Elsie Fay Fern Greta Hattie Ida Iris Ivy Juno Kit Lola Lotte Mab
  Maeve Nell Nina Olive Opal Pearl Penny Romy Ruth Sage Tess Thea Uma Vera Willa Zoe`.split(/\s+/)
const LAST_STARTS = `Apple Barrel Button Candle Cloud Cobble Crumble Feather Fiddle Ginger Humble Kettle Lantern Marble
  Muddle Nettle Nimble Paddle Pebble Pepper Pickle Puddle Quick Ramble Saddle Sprout Thimble Tinker Toggle Trumpet
  Tumble Twig Waffle Whistle`.split(/\s+/)
const LAST_ENDS =
  'bank beam bottom down foot hat heart jump kick shaw son step stitch stone thorpe top well wick'.split(' ')

export interface PersonName {
  fn: string
  lnam: string
}

/** Names that nobody bears. */
export function personName(id: number, isWoman = false): PersonName {
  const hash = hashOf([id, 'name'])
  const names = isWoman ? WOMENS_NAMES : FIRST_NAMES
  return {
    fn: names[hash % names.length],
    lnam: LAST_STARTS[(hash >>> 7) % LAST_STARTS.length] + LAST_ENDS[(hash >>> 13) % LAST_ENDS.length],
  }
}
