export {
  getDataPrecipitationWeatherBaseball,
  getDataTemperatureWeatherBaseball,
  getDataWindWeatherBaseball,
  type BaseballWeatherRating,
  type DelayRisk,
  type RoleRatings,
} from './baseballRatings'
export {
  getDataPrecipitationWeatherFootball,
  getDataTemperatureWeatherFootball,
  getDataWindWeatherFootball,
  type PlayEffectLevel,
  type PlayEffects,
  type WeatherImpactLevel,
} from './footballRatings'
export * from './dayForecast'
export * from './eventWeather'
export * from './hourlyForecast'
