/** What comes with a guest's room: a place for the car, and a code for the front door at night. */
export const parking = {
  license_plate: 'TS 482 KM',
  reference_number: 'SOLVERA-PARK-7F3K2',
  // The reference number as a QR code.
  qr_code_base64:
    'iVBORw0KGgoAAAANSUhEUgAAAIQAAACEAQAAAAB5P74KAAAAzElEQVR42u3Wyw3DMAwDUG7A/bfkBiwo10jSQ4FIOSZoUecd/JFpo/DPI7xyFQCkpWoMhDYpkmlMBCRMkzXCTPiM1ASnUpjlntd+X6ry1fFlL25LPVBGOGfjtsCgU3tpj9USiqrWUbGWpGCLRE8kv1V3755bgkp4pgl5IFlnjgkq532pmQmQdOxpS/IiK8EaCFgfJ5cT2VOkvxvZFKwuve6kvqxDS6zvQHIjSTm4noqSqYr4UAQqt/9EggkDEva+pPJ50b4JmvL+K/gjHzkxvZgDxsCuAAAAAElFTkSuQmCC',
};

export const frontDoorCode = '482913';
