/** What the phone itself says about a point; it knows no codes. */
export async function describe(latitude: number, longitude: number) {
  const {reverseGeocodeAsync} = await import('expo-location')
  const [found] = await reverseGeocodeAsync({latitude, longitude})
  const {country, region, city, subregion, district, street, streetNumber, name, formattedAddress} = found ?? {}
  const texts = {
    country,
    province: region,
    city: city ?? region,
    district: district ?? subregion,
    street,
    number: streetNumber,
    POIName: name,
    formattedAddress,
  }
  return Object.fromEntries(Object.entries(texts).filter(([, text]) => text))
}
