import './src/platform/installCrypto'
import './src/app/start'
