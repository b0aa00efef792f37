/** Milliseconds between requests for an order's payment status, as payments can take a moment to arrive. */
export const retryDelays = [1000, 2000, 4000, 8000]
