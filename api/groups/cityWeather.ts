/*
 * Reads and changes the customer's weather city, and asks whether a city's season has changed.
 * Cities are selected by name, without an id, and the season query takes a name too.
 */
import { graphql } from '../graphql';

export const QUERY_CITIES = graphql(`
  {
    hot_cities {
      name
    }
    cities {
      name
      pinyin
    }
  }
`);

/**
 * `me` is selected without an `id` here, unlike in many other queries.
 */
export const QUERY_CUSTOMER_CITY = graphql(`
  query QueryCustomerWeatherCity {
    me {
      current_weather_city {
        name
      }
      forecast {
        temp_day
        temp_night
        condition_day
        predict_date
      }
    }
  }
`);

/**
 * The answer brings a new forecast but not the city's name, which the caller knows from its own
 * input.
 */
export const MUTATION_CUSTOMER_CITY = graphql(`
  mutation UpdateCustomerWeatherCity($input: UpdateCustomerWeatherCityInput!) {
    UpdateCustomerWeatherCity(input: $input) {
      success
      errors {
        error_code
        message
      }
      avg_temperature
      forecast {
        temp_day
        temp_night
        condition_day
        condition_id_day
        predict_date
      }
    }
  }
`);

/**
 * Takes the name as plain text and requires it.
 */
export const QUERY_CITY_SEASON = graphql(`
  query queryWeatherCitySeasonChanged($city_name: String!) {
    weather_city_season_changed(city_name: $city_name) {
      city_season_state
      current_season_state
      is_changed
    }
  }
`);
