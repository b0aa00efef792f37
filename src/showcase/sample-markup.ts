export const samplePicture = '/sandbox/pictures/golf-sea-4.svg'

/** Rules formatted like those of the service. */
export const sampleMarkup = `<h3>Cancellation</h3>
<p style="position: fixed; text-align: left">Free until <strong>7 days</strong> before the day of play. Later, the first round is charged; see the <a href="https://vantoro.example/rules">course rules</a> or call <a href="tel:+86 400 000 0000">+86 400 000 0000</a>.</p>
<ul><li>Rain: a new day is free</li><li>Groups of 8 and more: 14 days</li></ul>
<p><img src="${samplePicture}" width="2000" height="1500" alt="The seventh green"></p>
<table><tr><th>Days before</th><th>Charge</th></tr><tr><td>7</td><td>none</td></tr><tr><td>3</td><td>50 %</td></tr></table>`
